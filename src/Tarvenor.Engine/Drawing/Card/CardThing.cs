namespace Tarvenor.Engine;

/// <summary>Manages the GPU resources of assets.</summary>
static class CardThing
{
    /// <summary>Resources of another context were deleted with it, and their ids may belong to other resources here.</summary>
    public static void Free<T>(ref T? thing) where T : class, IGpuThing
    {
        if (thing?.Maker == Host.Gpu) thing.Dispose();
        thing = null;
    }
}
