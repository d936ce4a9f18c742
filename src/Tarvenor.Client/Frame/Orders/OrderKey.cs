namespace Tarvenor.Frame.Orders;

/// <summary>Names what an order is about, such as ("building", slot) or ("item", item type). Only one order with a given key is pending at a time.</summary>
public readonly record struct OrderKey(string Kind, long Number = 0, string Name = "")
{
    public OrderKey(string kind, string name) : this(kind, 0, name) { }
}
