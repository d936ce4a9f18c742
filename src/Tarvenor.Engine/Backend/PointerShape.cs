namespace Tarvenor.Engine;

/// The shapes of the mouse cursor.
public enum PointerShape
{
    Arrow,
    Hand,
    Text,
}
