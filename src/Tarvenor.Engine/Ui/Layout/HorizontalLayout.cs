namespace Tarvenor.Engine;

/// <summary>Arranges children from left to right.</summary>
public class HorizontalLayout() : LineLayout(Axis.Horizontal);
