using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// Looks for a building among those that can be built.
public sealed class SearchConstructionEntryAction : SearchingAction
{
    UiBuildingType m_type;

    protected override void Prepare(Resp.TutorialAction action) => m_type = UiEnumHelper.Convert(action.Member<Shr.BuildingType>(0));

    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) =>
        view.ScrollTo(view.BuildingList?.GetEntryIfVisible(m_type)?.SceneObject);
}
