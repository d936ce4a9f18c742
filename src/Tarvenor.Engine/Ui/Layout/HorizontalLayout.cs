namespace Tarvenor.Engine;

/// Children side by side, the first on the left.
public class HorizontalLayout() : LineLayout(Axis.Horizontal);
