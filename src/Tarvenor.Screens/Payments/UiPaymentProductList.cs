using Tarvenor.Model.Payments;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>Base class for lists of products, in the order of the catalogue.</summary>
public class UiPaymentProductList : UiList
{
    public virtual void UpdateProducts(List<TvProduct> products)
    {
        BeginRefill();
        for (int i = 0; i < products.Count; i++) ((IUiPaymentProductEntry)AddEntry(i)).Initialize(products[i], isLastEntry: i == products.Count - 1);
        EndRefill();
    }
}
