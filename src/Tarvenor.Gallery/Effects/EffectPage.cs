/*
 * Lays out cards in rows of six and gives derived pages the helpers to fill them. Fill remembers
 * the page, calls the derived AddCards and then pads the last row with empty boxes. Card takes the
 * next free place in the current row and opens a new row when there is none or it is full. Because
 * it relies on the remembered page, cards can only be added once Fill has begun.
 */
using Tarvenor.Gallery.Kit;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Effects;

/// <summary>A page with a grid of captioned cards, one for each effect.</summary>
abstract class EffectPage(string title) : KitPage(title)
{
    protected const float PICTURE = 150;
    protected const string CHEST = "action/m_inventoryCategoryChest", GOLD = "resource/m_gold", PORTRAIT = "avatar/avatar_1";
    const int COLUMNS = 6;
    const float ROW_HEIGHT = 296, CAPTION_HEIGHT = 48;

    SceneObject _page;
    SceneObject? _row;

    protected abstract void AddCards();

    protected sealed override void Fill(SceneObject page)
    {
        _page = page;
        _row = null;
        // Has to add at least one card, since the padding below needs a row. With 15 cards the
        // last row holds 3 and gets 3 gaps, so its cards share the width as in a full row.
        AddCards();
        while (_row!.Transform.ChildCount < COLUMNS) _row.Box("Gap").Share();
    }

    /// <summary>Adds a card and returns the free room below its caption.</summary>
    protected SceneObject Card(string caption)
    {
        if (_row == null || _row.Transform.ChildCount == COLUMNS) _row = _page.Shares(ROW_HEIGHT);
        var card = _row.Box(caption).Share();
        card.Plate(Looks.Card);
        // The insets divide the card's height: 296 - 48 = 248 stays free below the caption, and
        // the stage leaves out the same 48 at the top.
        card.Text(caption, Theme.Small, Align.MiddleCenter).SceneObject.Rect!.Stretch(Theme.Tight, ROW_HEIGHT - CAPTION_HEIGHT, Theme.Tight, 0);
        var stage = card.Box("Stage");
        stage.Rect!.Stretch(0, 0, 0, CAPTION_HEIGHT);
        return stage;
    }

    protected static SceneObject Centred(SceneObject parent, float width = PICTURE, float height = PICTURE, float x = 0, float y = 0)
    {
        var box = parent.Box("Subject");
        box.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), new(x, y), new(width, height));
        return box;
    }

    protected static Image Picture(SceneObject box, string icon, Material? material = null) => Picture<Image>(box, icon, material);

    protected static T Picture<T>(SceneObject box, string icon, Material? material = null) where T : Image, new() => box.Add<T>(image =>
    {
        image.Sprite = Art.Icon(icon);
        image.Material = material ?? Graphic.DefaultMaterial;
    });

    /// <summary>Adds a card with one picture in its middle.</summary>
    protected Image PictureCard(string caption, string icon, Material? material = null) => Picture(Centred(Card(caption)), icon, material);
}
