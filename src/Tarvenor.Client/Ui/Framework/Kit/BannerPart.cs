namespace Tarvenor.Ui.Framework.Kit;

/// A message across a panel: what is so, and what helps.
public sealed class BannerPart : Component
{
    [field: Authored] public Plate Face { get; set; }
    [field: Authored] public Image Picture { get; set; }
    [field: Authored] public Text Title { get; set; }
    /// Only a banner that was built with a second line has one.
    [field: Authored] public Text? Second { get; set; }

    public void Show(string icon, Color meaning, string title, string text = "")
    {
        Face.Look = Looks.Banner(meaning);
        Picture.Sprite = Art.Icon(icon);
        Title.Value = title;
        if (Second == null) return;
        Title.Color = meaning.Lighter(0.25f);
        Second.Value = text;
        Second.SceneObject.SetActive(text != "");
    }
}
