namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A player's avatar. The colour of its ring shows the relation to the local player.</summary>
public sealed class FacePart : Component
{
    [field: Authored] public Image Picture { get; set; }
    [field: Authored] public Plate Ring { get; set; }
    [field: Authored] public PillPart Level { get; set; }

    /// <param name="level">0 hides the level.</param>
    public void Show(string avatar, Color ring, int level = 0)
    {
        Picture.Sprite = Art.Face(avatar);
        Ring.Color = ring;
        Level.Show(level > 0 ? level.ToString() : "", Theme.Gold700);
    }
}
