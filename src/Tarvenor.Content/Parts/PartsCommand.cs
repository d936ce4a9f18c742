/*
 * Collects the pictures of the four drawing classes into one atlas named ui in the built-in
 * bundle.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Content.Drawing;

namespace Tarvenor.Content.Parts;

/// <summary>Draws the boxes, buttons and frames of the interface.</summary>
public sealed class PartsCommand : Command
{
    public override string Name => "ui";
    public override string Does => "shapes and ornaments of the interface";
    /// <summary>
    /// ShapePictures and Landscape take sizes, colours and landmarks from these client types, so
    /// they count as sources although no picture lies there.
    /// </summary>
    public override IReadOnlyList<string> Sources =>
    [
        "src/Tarvenor.Client/Ui/Framework/Theme*.cs", "src/Tarvenor.Client/Ui/Framework/Shape.cs",
        "src/Tarvenor.Client/Ui/Framework/Kit/Landmark.cs", "src/Tarvenor.Client/Ui/Framework/Kit/Riverside.cs",
    ];

    public override void Run(Workshop workshop) =>
        Atlas.Write(workshop.Bundle(ContentLayout.BuiltIn), "ui", [.. ShapePictures.All, .. Ornaments.All, .. Festive.All, .. Landscape.All], new());
}
