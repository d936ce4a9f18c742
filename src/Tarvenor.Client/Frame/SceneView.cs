namespace Tarvenor.Frame;

/// A view in a 3D scene. `T` is the class of the view itself, so that its mediator can be typed on it.
public abstract class SceneView<T> : View where T : SceneView<T>;
