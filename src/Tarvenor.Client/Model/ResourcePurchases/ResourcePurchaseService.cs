using Tarvenor.Core;
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.ResourcePurchases;

/// <summary>Sends purchases. What they bring arrives as an item and as stocks, at the services of these.</summary>
public sealed class ResourcePurchaseService : TvService, IResourcePurchaseService
{
    readonly Req.BuyResourceRequest m_request = new();

    public override string ServiceName => "resource-purchase";
    public override IReadOnlyList<Type> AssociatedResponses => [];

    public Promise<Resp.InventoryItem> Buy(string resourceId, int amount, int expectedCost)
    {
        m_request.resourceName = UiEnumHelper.Convert((UiResourceType)EnumValuesCache.Instance.String2Enum<UiResourceType>(resourceId));
        m_request.amount = amount;
        m_request.expectedCostAmount = expectedCost;
        return SendRequest<Resp.InventoryItem>("buy", m_request);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) { }
}
