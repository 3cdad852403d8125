namespace Vortane.Infrastructure;

/// <summary>Makes and destroys copies of one template.</summary>
public interface ITemplateInstanceProvider<T>
{
    T Instantiate();

    void Destroy(T instance);
}
