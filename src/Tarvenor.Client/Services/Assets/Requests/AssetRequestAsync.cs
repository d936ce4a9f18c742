namespace Tarvenor.Services.Assets.Requests;

/// <summary>Base class of asset and bundle requests. Loading screens read the progress.</summary>
public abstract class AssetRequestAsync(string name)
{
    /// <summary>The bundle's name or the asset's path.</summary>
    public string Name { get; } = name;
    public bool IsDone { get; private set; }
    /// <summary>0..1</summary>
    public float Progress { get; protected set; }
    /// <summary>0 if unknown.</summary>
    public long SizeInBytes { get; protected set; }
    public long BytesDownloaded => (long)((double)Progress * SizeInBytes);
    /// <summary>The error message; empty after a success.</summary>
    public string ErrorMessage { get; private set; } = "";
    public bool HasError => ErrorMessage.Length > 0;

    /// <summary>Called every frame until the request is done.</summary>
    internal abstract void Update();

    protected void Finish(string error = "")
    {
        ErrorMessage = error;
        Progress = 1;
        IsDone = true;
    }
}
