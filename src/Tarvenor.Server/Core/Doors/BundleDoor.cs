/*
 * Zips the folder below StreamingAssets whose name equals the requested one, in memory, and sends
 * it; Folders lists the candidates afresh for each request.
 */
using System.IO.Compression;
using Microsoft.AspNetCore.Http;

namespace Tarvenor.Server.Core.Doors;

/// <summary>Serves the bundles of the built content to clients that lack one, as zip archives.</summary>
sealed class BundleDoor(string? contentFolder)
{
    public const string PATH = "/AssetBundles", ROUTE = $"{PATH}/{{{NAME}}}";
    const string NAME = "name", BUNDLES = "StreamingAssets";

    public async Task Send(HttpContext http)
    {
        string name = (string)http.Request.RouteValues[NAME]!;
        // The requested name is only compared with the names of existing folders and never becomes
        // part of a path.
        if (Folders().FirstOrDefault(folder => Path.GetFileName(folder) == name) is not { } bundle)
        {
            http.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        using var archive = new MemoryStream();
        ZipFile.CreateFromDirectory(bundle, archive, CompressionLevel.NoCompression, includeBaseDirectory: false);     // most files are compressed already
        http.Response.ContentType = "application/zip";
        http.Response.ContentLength = archive.Length;
        // GetBuffer returns the stream's array without a copy. It can be longer than the archive,
        // hence the slice.
        await http.Response.Body.WriteAsync(archive.GetBuffer().AsMemory(0, (int)archive.Length));
    }

    string[] Folders()
    {
        // Without a content folder the list is empty, so Send answers 404.
        if (contentFolder == null) return [];
        string bundles = Path.Combine(contentFolder, BUNDLES);
        return Directory.Exists(bundles) ? Directory.GetDirectories(bundles) : [];
    }
}
