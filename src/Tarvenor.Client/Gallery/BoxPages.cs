/*
 * Builds gallery scenes that each show one message box over a picture of the city. A page only
 * hands its base class the call that opens its box; BoxPage.Build sets up the canvas, the picture
 * and the box manager around it.
 */
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Gallery;

/// What a player reads when the server is away.
[SceneBuilder("Gallery.ErrorBox")]
sealed class ErrorBoxPage() : BoxPage(boxes =>
    boxes.ShowInfo("base.errors.headline", "base.errors.gameserver_login_request", "base.payment.button_retry", null, picture: "symbol/warning"));

[SceneBuilder("Gallery.QuestionBox")]
sealed class QuestionBoxPage() : BoxPage(boxes =>
    boxes.ShowDialog("base.ui.spendankhs_confirm_headline", "base.ui.missingenergy_confirm_description", null, null, negative: false));

[SceneBuilder("Gallery.ResetBox")]
sealed class ResetBoxPage() : BoxPage(boxes => boxes.ShowTwoOptionsWithInlineButtonDialog("base.errors.headline", "base.master_errors.description_reset_login_credentials",
    "base.options.CUSTOMER_SUPPORT", "base.payment.button_retry", "base.login.reset", null, null, null, picture: "symbol/warning"));

/// A message box over a picture of the city.
abstract class BoxPage(Action<UiMessageBoxManager> show) : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        var canvas = b.Rect("Canvas");
        canvas.Add<Canvas>();
        canvas.Add<CanvasScaler>();
        canvas.Add<Raycaster>();
        // Added before the message boxes, which are meant to lie over it.
        canvas.Box("City").Add<RawImage>(i => i.Texture = BuiltIn.Load<Texture>("pictures/river_city"));
        var boxes = canvas.MessageBoxManager();
        // Build does not open the box itself. It leaves the call in Fill, for OpensAlone to make.
        canvas.Add<OpensAlone>(a => a.Fill = () => show(boxes));
        yield return 1;
    }
}
