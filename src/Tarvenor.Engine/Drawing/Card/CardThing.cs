namespace Tarvenor.Engine;

/// What assets keep on the graphics card.
static class CardThing
{
    /// What another card made went with that card, and its number may mean something else here.
    public static void Free<T>(ref T? thing) where T : class, IGpuThing
    {
        if (thing?.Maker == Host.Gpu) thing.Dispose();
        thing = null;
    }
}
