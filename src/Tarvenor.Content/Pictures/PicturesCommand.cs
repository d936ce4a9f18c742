/*
 * Decodes each file of the pictures folder, encodes it again as PNG and adds it to the built-in
 * bundle as a texture, in ordinal order of the paths.
 */
using SkiaSharp;
using Tarvenor.Content.Commands;

namespace Tarvenor.Content.Pictures;

/// Takes over the large pictures that are not drawn by code.
public sealed class PicturesCommand : Command
{
    const string FOLDER = "pictures";

    public override string Name => "pictures";
    public override string Does => "large pictures, such as the one behind the login";
    public override IReadOnlyList<string> Sources => [$"content/{FOLDER}/*"];

    public override void Run(Workshop workshop)
    {
        var bundle = workshop.Bundle(ContentLayout.BuiltIn);
        foreach (string file in Directory.EnumerateFiles(Path.Combine(workshop.Content, FOLDER)).Order(StringComparer.Ordinal))
        {
            // The extension is dropped, so login.jpg and login.png would both claim
            // pictures/login.
            string name = Path.GetFileNameWithoutExtension(file);
            // Decode returns null for unreadable data; the exception then ends the command and
            // names the file.
            using var picture = SKBitmap.Decode(file) ?? throw new InvalidDataException($"{file} is no picture");
            using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
            bundle.Add($"{FOLDER}/{name}", AssetType.Texture, $"{name}.png", png.AsSpan());
        }
    }
}
