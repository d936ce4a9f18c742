namespace Tarvenor.Frame;

/// <summary>The mediator of a view in a 3D scene.</summary>
public abstract class SceneMediator<T> : TvMediator where T : View
{
    [Inject] public T View { get; set; }
}
