namespace Tarvenor.Engine;

/// <summary>The shapes of the mouse cursor.</summary>
public enum PointerShape
{
    Arrow,
    Hand,
    Text,
}
