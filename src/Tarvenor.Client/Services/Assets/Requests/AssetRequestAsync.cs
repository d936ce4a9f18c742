namespace Tarvenor.Services.Assets.Requests;

/// Base class of asset and bundle requests. Loading screens read the progress.
public abstract class AssetRequestAsync(string name)
{
    /// The bundle's name or the asset's path.
    public string Name { get; } = name;
    public bool IsDone { get; private set; }
    /// 0..1
    public float Progress { get; protected set; }
    /// 0 if unknown.
    public long SizeInBytes { get; protected set; }
    public long BytesDownloaded => (long)((double)Progress * SizeInBytes);
    /// The error message; empty after a success.
    public string ErrorMessage { get; private set; } = "";
    public bool HasError => ErrorMessage.Length > 0;

    /// Called every frame until the request is done.
    internal abstract void Update();

    protected void Finish(string error = "")
    {
        ErrorMessage = error;
        Progress = 1;
        IsDone = true;
    }
}
