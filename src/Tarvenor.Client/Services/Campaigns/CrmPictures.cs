using System.Security.Cryptography;
using System.Text;
using Tarvenor.Net.Http;
using Tarvenor.Services.Logging;

namespace Tarvenor.Services.Campaigns;

/// <summary>The picture files of campaigns. File names are hashes, because campaign ids come from a server and could contain a path.</summary>
static class CrmPictures
{
    const string FOLDER = "campaigns";
    const int MOST_BYTES = 8 << 20;

    static string PathOf(CrmCampaign campaign) =>
        Path.Combine(Device.DataFolder, FOLDER, $"{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(campaign.TargetId)))}.png");

    /// <summary>Accepts only encrypted connections, except to this machine, since the address comes from a server.</summary>
    public static void Download(ICoreNetworkHttp http, CrmCampaign campaign, ICrmNetworkCallbacks? callbacks)
    {
        string url = campaign.Interstitial.ImageUrl;
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || !(address.Scheme == "https" || address is { Scheme: "http", IsLoopback: true }))
        {
            callbacks?.ImageDownloadFailed(campaign, $"{url} is no address for a picture");
            return;
        }
        http.Get<byte[]>(url, (image, _) => callbacks?.ImageDownloadSuccess(image ?? [], campaign),
            (error, _) => callbacks?.ImageDownloadFailed(campaign, error));
    }

    /// <summary>Throws `InvalidDataException` if the picture cannot be used.</summary>
    public static void Save(CrmCampaign campaign, byte[] image)
    {
        if (image.Length > MOST_BYTES) throw new InvalidDataException($"a picture of {image.Length} bytes");
        Life.DestroyNow(Texture.Decode(image));
        SafeFile.Write(PathOf(campaign), image);
        campaign.Interstitial.ImagePath = Path.GetFileName(PathOf(campaign));
    }

    public static void Load(CrmCampaign campaign) => campaign.Interstitial.Image = Texture.Decode(File.ReadAllBytes(PathOf(campaign)));

    public static void Delete(CrmCampaign campaign)
    {
        campaign.Interstitial.Image = null;                 // Not destroyed, because a window that is fading out may still show it.
        try
        {
            if (File.Exists(PathOf(campaign))) File.Delete(PathOf(campaign));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.Exception(campaign, "A campaign's picture cannot be deleted", e);
        }
    }
}
