using Tarvenor.Net.Http;

namespace Tarvenor.Services.Assets.Requests;

/// <summary>Downloads a version of a bundle into the cache, unless it is there already and undamaged.</summary>
sealed class BundleDownload
{
    /// <summary>Seconds without new data.</summary>
    const float TIMEOUT = 15;

    readonly string m_url;
    readonly string m_name;
    readonly UInt128 m_version;
    /// <summary>Null while the files in the cache are used.</summary>
    WebRequest? m_request;
    /// <summary>Checks the files in the cache, or writes the downloaded ones.</summary>
    AsyncOperation? m_storing;
    float m_idle;

    /// <param name="force">Downloads it again even if it is in the cache.</param>
    public BundleDownload(string url, string name, UInt128 version, bool force)
    {
        (m_url, m_name, m_version) = (url, name, version);
        if (force || !Directory.Exists(Folder))
        {
            Request();
            return;
        }
        m_storing = App.RunInBackground(() =>
        {
            BundleCache.RemoveOtherVersions(name, version);
            BundleCache.Check(name, version);
        });
    }

    public string Folder => BundleCache.FolderOf(m_name, m_version);
    public long BytesDownloaded { get; private set; }
    public bool IsDone => Error.Length > 0 || m_storing is { IsDone: true, Error: null };
    /// <summary>Empty unless the download has failed.</summary>
    public string Error { get; private set; } = "";

    /// <summary>Call this every frame until the download is done.</summary>
    public void Update()
    {
        if (m_request == null)
        {
            if (m_storing!.Error != null) Request();
        }
        else if (m_storing != null)
        {
            Error = m_storing.Error?.Message ?? "";
        }
        else if (m_request.Answer is { } answer)
        {
            Store(answer);
        }
        else
        {
            Wait(m_request);
        }
    }

    void Request()
    {
        m_storing = null;
        m_request = new(m_url, null, HttpMethod.Get);
        m_request.Start();
    }

    void Wait(WebRequest request)
    {
        m_idle = request.DownloadedBytes > BytesDownloaded ? 0 : m_idle + Time.Delta;
        BytesDownloaded = request.DownloadedBytes;
        if (m_idle <= TIMEOUT) return;
        request.Dispose();
        Error = "Request to server timed out.";
    }

    void Store(WebAnswer answer)
    {
        if (!answer.IsSuccess)
        {
            Error = answer.Error;
            return;
        }
        BytesDownloaded = answer.Body.Length;
        m_storing = App.RunInBackground(() =>
        {
            BundleCache.RemoveOtherVersions(m_name, m_version);
            BundleCache.Store(m_name, m_version, answer.Body);
        });
    }
}
