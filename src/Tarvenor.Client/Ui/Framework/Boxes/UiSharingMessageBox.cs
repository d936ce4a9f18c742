/*
 * Shares two localized texts and lets the player save a picture of the scene. Open takes a picture
 * for display, while saving takes a fresh one as PNG, so the two are independent. The scene may be
 * missing at either moment, and each step copes with that by itself.
 */
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Fields;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Offers a text and a screenshot of the scene for sharing.</summary>
public sealed class UiSharingMessageBox : UiSpecialMessageBox
{
    const string LOCAKEY_SHARE_SUBJECT = "base.sharing.subject", LOCAKEY_SHARE_URL = "base.sharing.url";

    [Authored] public RawImage m_picture;
    [Authored] public UiButton m_confirmButton, m_savePictureButton;

    static UiSceneImage? Scene => UiManagerExists ? UiManager.SceneImage.OrNone() : null;

    public override void Open()
    {
        base.Open();
        var picture = Scene?.TakePicture();
        // Without a picture the texture that is already there stays, and saving is disabled.
        m_picture.Texture = picture ?? m_picture.Texture;
        m_savePictureButton.SetEnabled(picture != null);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_confirmButton.SetClickCallback(_ => OnShareClicked());
        m_savePictureButton.SetClickCallback(_ => OnSavePictureClicked());
    }

    bool OnShareClicked()
    {
        ShareUtility.Share(UiTextTools.Localize(LOCAKEY_SHARE_SUBJECT, useCache: false), UiTextTools.Localize(LOCAKEY_SHARE_URL, useCache: false));
        UiToast.Show(this, UiTextTools.Localize("base.ui.textcopiedconfirmation"));
        return true;
    }

    bool OnSavePictureClicked()
    {
        // The file is null if the scene is gone, if it yields no PNG or if saving gives no file.
        // The player then reads that nothing was saved, and the click returns false.
        string? file = Scene?.TakePng() is { } picture ? ShareUtility.SavePicture(picture) : null;
        UiToast.Show(this, file != null ? UiTextTools.Fill("base.sharing.picture_saved", file) : UiTextTools.Localize("base.sharing.picture_not_saved"));
        return file != null;
    }
}
