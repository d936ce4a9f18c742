namespace Tarvenor.Vocabulary;

/// Where an item is sold.
public enum UiItemStoreType
{
    Invalid = 0,
    Default = 1,
    AllianceShop = 2,
    AllianceSupplier = 3,
}
