namespace Tarvenor.Engine;

/// Gives a size to its own rectangle. On one object, fitters run before those that place the children.
public interface ILayoutFitter : ILayoutController;
