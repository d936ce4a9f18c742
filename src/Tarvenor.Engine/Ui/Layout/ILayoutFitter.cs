namespace Tarvenor.Engine;

/// Sets the size of its own rectangle. Fitters run before layout groups on the same object.
public interface ILayoutFitter : ILayoutController;
