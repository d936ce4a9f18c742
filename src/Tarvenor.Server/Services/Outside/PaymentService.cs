using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

// STAND-IN(shop): both lists are always empty, and nothing can be bought.
/// The shop for money has nothing on its shelves.
[GameService("payment")]
sealed class PaymentService
{
    [Method("product_list")]
    Answer Products() => new Resp.PaymentProductList();

    /// With its tag, else the answer would empty the general catalogue.
    [Method("product_list_tagged")]
    Answer Products(Req.PaymentOfferTag request) => new Resp.PaymentProductList { tag = request.tag };
}
