namespace Tarvenor.Engine;

/// Arranges children from left to right.
public class HorizontalLayout() : LineLayout(Axis.Horizontal);
