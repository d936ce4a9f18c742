namespace Tarvenor.Engine;

/// <summary>Arranges children from top to bottom.</summary>
public class VerticalLayout() : LineLayout(Axis.Vertical);
