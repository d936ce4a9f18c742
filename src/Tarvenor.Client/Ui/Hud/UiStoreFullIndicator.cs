/*
 * Refreshes a full-store mark and its label from the city's resource data, once a second and
 * whenever the city's resources change.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Hud;

/// <summary>Marks a stock in the top bar while its store is full, because production stops then.</summary>
public sealed class UiStoreFullIndicator : UiServerDrivenView
{
    [Authored] public UiResourceType m_resource;
    [Authored] public SceneObject m_mark;
    [Authored] public Text m_words;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var resources = Data.CityResourcesDataProvider;
        // A resource without storage has a maximum of 0; the first test keeps an amount of 0 out
        // of 0 from counting as full.
        bool isFull = resources.GetMaximum(m_resource) > 0 && resources.IsStorageFull(m_resource);
        m_mark.SetActive(isFull);
        if (isFull) m_words.Value = UiTextTools.Localize("base.label.full");
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources);
    }
}
