namespace Tarvenor.Engine;

/// Manages the GPU resources of assets.
static class CardThing
{
    /// Resources of another context were deleted with it, and their ids may belong to other resources here.
    public static void Free<T>(ref T? thing) where T : class, IGpuThing
    {
        if (thing?.Maker == Host.Gpu) thing.Dispose();
        thing = null;
    }
}
