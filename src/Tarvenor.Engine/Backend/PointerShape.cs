namespace Tarvenor.Engine;

enum PointerShape
{
    Arrow,
    Hand,
    Text,
}
