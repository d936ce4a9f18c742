/*
 * Hands out the tile renderable released last, or a new one when none is waiting. Recycled ones
 * keep their old state until initialized again.
 */
namespace Tarvenor.WorldMap.Views;

/// <summary>Recycles the renderables of terrain tiles.</summary>
public sealed class WmTileRenderableFactory
{
    readonly Stack<WmTileRenderable> m_pool = [];

    public WmTileRenderable GetRenderable() => m_pool.TryPop(out var renderable) ? renderable : new();
    public void ReleaseRenderable(WmTileRenderable renderable) => m_pool.Push(renderable);
    public void Clear() => m_pool.Clear();
}
