namespace Tarvenor.Services.Assets.Requests;

/// <summary>Pending asset requests, sorted by priority. All of them are loaded at the same time.</summary>
sealed class AssetQueue
{
    readonly List<AssetProxy> m_pending = [];

    public IReadOnlyList<AssetProxy> Pending => m_pending;

    public AssetProxy? Find(string path) => m_pending.Find(r => r.AssetPath == path);

    public void Add(AssetProxy request)
    {
        int after = m_pending.FindLastIndex(r => r.Priority <= request.Priority);
        m_pending.Insert(after + 1, request);
    }

    /// <summary>Returns the average progress, 0..1; 0 if nothing is pending.</summary>
    /// <param name="onlyBlocking">Counts only assets that the loading screen waits for.</param>
    public float GetProgress(bool onlyBlocking) =>
        m_pending.Where(r => r.BlockLoadingScreen || !onlyBlocking).Select(r => r.Progress).DefaultIfEmpty().Average();

    /// <summary>Updates all requests, and removes and returns the finished ones.</summary>
    public AssetProxy[] Update()
    {
        for (int i = 0; i < m_pending.Count; i++) m_pending[i].Update();
        if (!m_pending.Exists(r => r.IsDone)) return [];
        AssetProxy[] finished = [.. m_pending.Where(r => r.IsDone)];
        m_pending.RemoveAll(r => r.IsDone);
        return finished;
    }
}
