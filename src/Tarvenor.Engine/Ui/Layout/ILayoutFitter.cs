namespace Tarvenor.Engine;

/// <summary>Sets the size of its own rectangle. Fitters run before layout groups on the same object.</summary>
public interface ILayoutFitter : ILayoutController;
