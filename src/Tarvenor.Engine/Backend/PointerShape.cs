namespace Tarvenor.Engine;

/// The mouse cursor's picture.
public enum PointerShape
{
    Arrow,
    Hand,
    Text,
}
