/*
 * Shows each toast with a message taken from a pool, which gets it back when the message raises
 * its release event after fading out. The pool is built in WhenCreated, so Show must not be called
 * earlier.
 */
namespace Vortane.Core.UI.Toasters;

/// <inheritdoc cref="IToastService"/>
public sealed class UIToastService : SceneComponent, IToastService
{
    [Authored] private TemplatePoolConfig<UIToastMessage, ReferencePoolConfig> _templatePoolConfig = null!;

    private AutoReleasingScenePool<UIToastMessage> _messagesPool = null!;

    public void Show(string message) => _messagesPool.Get().SetMessage(message);

    public void Show(string term, params ReadOnlySpan<TextValue> parameters) => Show(World.Texts.Translate(term, parameters));

    protected override void WhenCreated() => _messagesPool = PoolFactory.CreateDefaultAutoReleasingPool(_templatePoolConfig);
}
