namespace Tarvenor.Services.Assets.Requests;

/// Something that is on its way. Loading screens read how far it is.
public abstract class AssetRequestAsync(string name)
{
    /// Of the bundle, or the path of the asset.
    public string Name { get; } = name;
    public bool IsDone { get; private set; }
    /// 0..1
    public float Progress { get; protected set; }
    /// 0 while nobody knows.
    public long SizeInBytes { get; protected set; }
    public long BytesDownloaded => (long)((double)Progress * SizeInBytes);
    /// Why it failed; empty after a success.
    public string ErrorMessage { get; private set; } = "";
    public bool HasError => ErrorMessage.Length > 0;

    /// Each frame until it is done.
    internal abstract void Update();

    protected void Finish(string error = "")
    {
        ErrorMessage = error;
        Progress = 1;
        IsDone = true;
    }
}
