using Tarvenor.Model.Payments;

namespace Tarvenor.Ui.Screens.Payments;

/// A row of the shop that shows one product.
interface IUiPaymentProductEntry
{
    void Initialize(TvProduct product, bool isLastEntry);
}
