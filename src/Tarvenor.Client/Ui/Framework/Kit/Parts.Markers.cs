/*
 * Builds a marker from a disc with a ring and a sign, hangs a pill below it, and stores the pieces
 * in a MarkerPart through which callers reach them.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Markers above objects in the 3D scene.</summary>
public static partial class Parts
{
    /// <summary>The marker's position is the lower edge of its label.</summary>
    public static MarkerPart Marker(this SceneObject parent, string name)
    {
        const float disc = Theme.MarkerDisc, pill = 26, overlap = 4, sign = 30;
        var marker = parent.Box(name).Free();
        // The pivot is the bottom centre, and the height is the disc plus the 22 units of the pill
        // that stay below it. The disc then hangs from the top edge and the pill from the bottom
        // one, so they overlap by 4.
        marker.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f, 0), Vector2.Zero, new(disc, disc + pill - overlap));
        var face = marker.Box("Disc").Plate(Looks.Marker, stopsPointer: true);
        face.SceneObject.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f), new(0, -disc / 2), new(disc));
        var ring = face.SceneObject.Box("Ring").Add<Image>(i =>
        {
            (i.Sprite, i.PointerTarget) = (Art.Of(Theme.Outline(disc / 2, Theme.MarkerRing)), false);
            i.Type = ImageType.Filled;
            i.FillMethod = FillMethod.Radial360;
            i.FillOrigin = FillOrigin.Top;
        });
        var picture = face.SceneObject.Sign(Framework.Sign.Hammer, Theme.Gold400, sign);
        var label = marker.Pill(pill, new(0.5f, 0), Vector2.Zero);
        return marker.Add<MarkerPart>(p =>
        {
            p.Face = face;
            p.Ring = ring;
            p.Sign = picture;
            p.Label = label;
        });
    }
}
