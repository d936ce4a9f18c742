namespace Tarvenor.WorldMap.Entities;

/// <summary>Recycles renderables of one class, and makes a new one when it is empty.</summary>
public sealed class WmRenderablePool<T> where T : WmObject, new()
{
    readonly Stack<T> m_renderablePool = [];

    public T GetRenderable() => m_renderablePool.TryPop(out var renderable) ? renderable : new();
    public void ReleaseRenderable(T renderable) => m_renderablePool.Push(renderable);
    public void Clear() => m_renderablePool.Clear();
}
