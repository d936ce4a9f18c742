namespace Tarvenor.Ui.Framework.Kit;

/// Something that one can own: its picture on a plate whose colour and gems tell how rare it is, and how many there are.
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

    /// Not to be had yet: grey, with a lock.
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

    /// <param name="picture">Without a plate of its own.</param>
    /// <param name="amount">Empty: none is shown.</param>
    public void Show(Sprite? picture, UiRarity rarity, string amount = "")
    {
        Plate.Sprite = Art.Plate(rarity);
        Picture.Sprite = picture;
        Amount.Show(amount, Theme.Of(rarity));
    }
}
