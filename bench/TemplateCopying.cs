namespace Bench;

public static class TemplateCopying { public static void Run() { } }
