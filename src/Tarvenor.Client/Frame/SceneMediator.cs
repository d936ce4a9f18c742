namespace Tarvenor.Frame;

/// The mediator of a view in a 3D scene.
public abstract class SceneMediator<T> : TvMediator where T : View
{
    [Inject] public T View { get; set; }
}
