using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Prices;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>A button that pays with ankhs. Its price includes the resources that the city lacks, and a high price must be confirmed.
/// So must any price in a place where the player has just used up his last item or bought something else.</summary>
public sealed class UiInstantButton : UiServerDrivenView
{
    static readonly UiResourceType[] s_priced =
        [.. Enum.GetValues<UiResourceType>().Where(type => type is not (UiResourceType.Invalid or UiResourceType.Ankh or UiResourceType.TrainCapacity))];

    readonly Dictionary<UiResourceType, int> m_costs = [];
    readonly Construction m_construction = new();
    int m_cost, m_totalCost = -1;
    long m_seconds;
    bool m_includeRequiredResources = true;
    UiButton.CbClick? m_successCallback, m_failureCallback;
    Func<string>? m_describePurchase;
    Func<bool>? m_checkInput;

    [Authored] public UiButton m_button;
    [Authored] public ButtonPart m_look;
    /// <summary>The price before a sale. It is there only while there is one.</summary>
    [Authored] public Text? m_oldAmount;

    public int GetTotalCost() => m_totalCost;

    /// <param name="describePurchase">Names what is bought, with one of the `UiTextTools.Describe…` methods.</param>
    /// <param name="checkInput">Returns false if what the player has typed would be refused. Then he is not asked for ankhs.</param>
    public void SetSuccessClickCallback(UiButton.CbClick callback, Func<string> describePurchase, Func<bool>? checkInput = null)
    {
        m_successCallback = callback;
        m_describePurchase = describePurchase;
        m_checkInput = checkInput;
    }

    /// <summary>Called when the player cannot pay and leaves for the shop.</summary>
    public void SetFailureClickCallback(UiButton.CbClick? callback) => m_failureCallback = callback;

    /// <param name="cost">What it costs in any case.</param>
    /// <param name="seconds">Time to be bought.</param>
    /// <param name="includeRequiredResources">Adds what the resources cost that the screen has told to need.</param>
    public void SetCost(int cost, long seconds, bool includeRequiredResources) => SetCost(cost, oldCost: 0, seconds, includeRequiredResources);

    public void SetCurrentAndOldCost(int cost, int oldCost) => SetCost(cost, oldCost, seconds: 0, includeRequiredResources: true);

    /// <summary>Even the fastest training has a price.</summary>
    public void SetCost(UiTroopId troop, int amount) => SetCost(Data.TroopDataProvider.GetCost(troop, UiResourceType.Ankh, amount),
        Data.TroopDataProvider.GetTrainingSeconds(troop, amount), includeRequiredResources: true);

    public void SetCost(UiBuildingType type, int level)
    {
        Data.BuildingDataProvider.GetCreationCost(type, level, m_construction);
        SetCost(m_construction.GetModifiedCost(UiResourceType.Ankh),
            Data.BuildingDataProvider.GetConstructionDurationInSecs(type, level), includeRequiredResources: true);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateTotal();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnClick);
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources | UiLogicEventType.RequiredResourceChanged);
    }

    void SetCost(int cost, int oldCost, long seconds, bool includeRequiredResources)
    {
        m_cost = cost;
        m_seconds = seconds;
        m_includeRequiredResources = includeRequiredResources;
        m_oldAmount?.Value = UiTextTools.FormatResourceValue(oldCost);
        m_oldAmount?.SceneObject.SetActive(oldCost > 0);
        UpdateTotal();
    }

    void UpdateTotal()
    {
        int total = m_cost + (m_includeRequiredResources ? GetPrice() : 0);
        if (total == m_totalCost) return;
        m_totalCost = total;
        UiPriceTag.Show(m_look, UiResourceType.Ankh, total);
    }

    int GetPrice()
    {
        m_costs.Clear();
        foreach (var type in s_priced)
            if (Data.StateModel.GetRequiredResource(type) is > 0 and var needed) m_costs[type] = needed;
        return Data.AnkhPriceProvider.GetAnkhPrice(m_costs, m_seconds);
    }

    bool OnClick(UiButton button)
    {
        int price = m_totalCost;
        if (price <= 0 || m_describePurchase == null || m_checkInput?.Invoke() == false) return false;
        string purchase = m_describePurchase();
        if ((long)Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh) < price)
            MessageBox?.ShowNotEnoughAnkhs(price, purchase, leaving: () => m_failureCallback?.Invoke(button));
        else if (price < Data.StartupDataModel.GetAnkhsConfirmationThreshold() && !button.HasTakenAPlace) return Buy(button);
        else MessageBox?.ShowSpendAnkhsConfirmation(price, purchase, _ => OnConfirmed(button, price, purchase));
        return false;
    }

    /// <summary>While the question was open, the price may have risen or a list row may have come to show another item.
    /// Then the player is asked again.</summary>
    bool OnConfirmed(UiButton button, int price, string purchase) => m_totalCost <= price && m_describePurchase!() == purchase ? Buy(button) : OnClick(button);

    bool Buy(UiButton button) => m_successCallback?.Invoke(button) ?? false;
}
