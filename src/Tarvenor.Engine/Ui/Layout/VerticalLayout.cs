namespace Tarvenor.Engine;

/// Arranges children from top to bottom.
public class VerticalLayout() : LineLayout(Axis.Vertical);
