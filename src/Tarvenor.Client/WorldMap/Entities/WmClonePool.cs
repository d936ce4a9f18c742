namespace Tarvenor.WorldMap.Entities;

/// <summary>Recycles the clones of a template, which become its siblings. They are handed out active and kept inactive.</summary>
public sealed class WmClonePool<T>(T template) where T : Component
{
    readonly Stack<T> m_pooled = [];

    public T Get()
    {
        if (!m_pooled.TryPop(out var item)) item = Life.Clone(template.SceneObject, template.Transform.Parent).Get<T>()!;
        item.SceneObject.SetActive(true);
        return item;
    }

    public void Release(T item)
    {
        if (!item.Exists()) return;
        item.SceneObject.SetActive(false);
        m_pooled.Push(item);
    }

    /// <summary>Destroys the clones that are not in use.</summary>
    public void Clear()
    {
        while (m_pooled.TryPop(out var item)) Life.Destroy(item.SceneObject);
    }
}
