namespace Tarvenor.Engine;

/// Moves all players of clips once a frame.
static class Animations
{
    internal static void Advance() { }
}
