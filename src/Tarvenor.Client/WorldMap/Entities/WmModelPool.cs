using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Keeps loaded, inactive models by type and look, so that a figure that was seen before shows without loading.</summary>
sealed class WmModelPool
{
    readonly Dictionary<(string Type, int Index), Stack<AsyncScenode>> m_models = [];

    /// <summary>Null if there is none; the caller then loads one.</summary>
    public AsyncScenode? Get(string type, int index) => m_models.TryGetValue((type, index), out var pool) && pool.TryPop(out var model) ? model : null;

    public void Release(string type, int index, AsyncScenode model)
    {
        if (!m_models.TryGetValue((type, index), out var pool)) m_models[(type, index)] = pool = [];
        pool.Push(model);
    }

    public void DestroyAll()
    {
        foreach (var model in m_models.Values.SelectMany(pool => pool)) model.ToBeDeleted = true;
        m_models.Clear();
    }
}
