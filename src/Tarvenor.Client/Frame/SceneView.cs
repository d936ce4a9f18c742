namespace Tarvenor.Frame;

/// <summary>A view in a 3D scene. `T` is the class of the view itself, so that its mediator can be typed on it.</summary>
public abstract class SceneView<T> : View where T : SceneView<T>;
