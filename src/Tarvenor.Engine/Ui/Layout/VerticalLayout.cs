namespace Tarvenor.Engine;

/// Children below each other, the first on top.
public class VerticalLayout() : LineLayout(Axis.Vertical);
