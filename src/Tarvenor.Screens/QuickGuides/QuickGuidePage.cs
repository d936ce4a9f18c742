/*
 * Builds a guide page with the title and the text of one topic, which it finds in TabInformation
 * by the tab type. The nested classes only pass that type and carry the name of their page in the
 * attribute, while Build is shared by all of them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.QuickGuides;

/// <summary>Builds the page of one topic of the quick guide.</summary>
abstract class QuickGuidePage(QuickGuideTabType type) : ISceneBuilder
{
    public const float HEIGHT = 280;

    /// <summary>
    /// An iterator, so none of this runs until the caller steps through the result.
    /// </summary>
    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        // Single throws if the type is missing or listed twice, so each type used below needs
        // exactly one entry in TabInformation.All.
        var topic = TabInformation.All.Single(each => each.TabType == type);
        var page = b.ScreenCanvas().Column(name: "Page").Sized(Theme.Column, HEIGHT);
        page.Text(UiTextTools.Localize(topic.TabNameLocaKey), Theme.Subtitle, name: "Topic");
        page.Lines(UiTextTools.Localize(topic.TextLocaKey), Theme.Body, most: 7);
        yield return 1;
    }

    /// <summary>
    /// A further topic takes another class like this one, with its own page name, and an entry in
    /// TabInformation.All.
    /// </summary>
    [SceneBuilder("Page.QuickGuideMap")]
    sealed class Map() : QuickGuidePage(QuickGuideTabType.Map);

    [SceneBuilder("Page.QuickGuideResources")]
    sealed class Resources() : QuickGuidePage(QuickGuideTabType.Resources);

    [SceneBuilder("Page.QuickGuideBeasts")]
    sealed class Beasts() : QuickGuidePage(QuickGuideTabType.Beasts);

    [SceneBuilder("Page.QuickGuideShrines")]
    sealed class Shrines() : QuickGuidePage(QuickGuideTabType.Shrines);

    [SceneBuilder("Page.QuickGuideCities")]
    sealed class Cities() : QuickGuidePage(QuickGuideTabType.Cities);

    [SceneBuilder("Page.QuickGuideDungeons")]
    sealed class Dungeons() : QuickGuidePage(QuickGuideTabType.Dungeons);
}
