namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A message strip across a panel, with a headline and an optional hint.</summary>
public sealed class BannerPart : Component
{
    [field: Authored] public Plate Face { get; set; }
    [field: Authored] public Image Picture { get; set; }
    [field: Authored] public Text Title { get; set; }
    /// <summary>The second line; null if the banner was built without one.</summary>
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
