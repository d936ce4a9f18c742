namespace Tarvenor.Model.Payments;

/// The shop's products.
public sealed class PaymentBindings : IComponentMapping;
