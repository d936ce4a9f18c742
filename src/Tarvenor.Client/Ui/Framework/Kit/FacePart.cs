namespace Tarvenor.Ui.Framework.Kit;

/// A player's face. The ring tells how he stands to us.
public sealed class FacePart : Component
{
    [field: Authored] public Image Picture { get; set; }
    [field: Authored] public Plate Ring { get; set; }
    [field: Authored] public PillPart Level { get; set; }

    /// <param name="level">0: none is shown.</param>
    public void Show(string avatar, Color ring, int level = 0)
    {
        Picture.Sprite = Art.Face(avatar);
        Ring.Color = ring;
        Level.Show(level > 0 ? level.ToString() : "", Theme.Gold700);
    }
}
