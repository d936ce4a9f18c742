using Tarvenor.Model.Payments;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>A row of the shop that shows one product.</summary>
interface IUiPaymentProductEntry
{
    void Initialize(TvProduct product, bool isLastEntry);
}
