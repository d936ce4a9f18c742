namespace Tarvenor.Ui.Framework.Kit;

/// <summary>An item tile: its picture on a plate whose colour and gems show the rarity, with the amount.</summary>
public sealed class TilePart : Component, IEntryLook
{
    [field: Authored] public Image Plate { get; set; }
    [field: Authored] public Image Picture { get; set; }
    [field: Authored] public Image Ring { get; set; }
    [field: Authored] public Image Lock { get; set; }
    [field: Authored] public PillPart Amount { get; set; }

    [field: Authored]
    public bool Chosen
    {
        get;
        set
        {
            field = value;
            Ring.SceneObject.SetActive(value);
        }
    }

    /// <summary>Shows the tile as locked: grey, with a padlock.</summary>
    [field: Authored]
    public bool Closed
    {
        get;
        set
        {
            field = value;
            Plate.Material = Picture.Material = (value ? Art.Grey : null)!;
            Plate.Color = Picture.Color = value ? Color.White.Faded(0.7f) : Color.White;
            Lock.Transform.Parent!.SceneObject.SetActive(value);
        }
    }

    /// <param name="picture">A sprite without plate.</param>
    /// <param name="amount">An empty text hides the amount.</param>
    public void Show(Sprite? picture, UiRarity rarity, string amount = "")
    {
        Plate.Sprite = Art.Plate(rarity);
        Picture.Sprite = picture;
        Amount.Show(amount, Theme.Of(rarity));
    }
}
