/*
 * Checks encoding and decoding from the outside: messages sent there and back, hand-written bytes
 * in unusual forms, reading into a message already in use, and the factory that works by type
 * name. Contents are compared as text from JsonMessages.Describe, bytes mostly as hex. In the hex,
 * a key is the field number times 8 plus the wire type, so 08 is field 1 as a varint and 0A is
 * field 1 with a length.
 */
namespace Tarvenor.Proto.Tests;

public class MessageTests
{
    [Fact]
    public void Every_message_comes_back_as_it_was_sent_and_is_new_after_a_reset()
    {
        var random = new RandomMessages(1);
        var buffer = new MessageBuffer();
        Assert.Equal(413, MessageRegistry.Names.Count);
        foreach (string name in MessageRegistry.Names)
        {
            var type = MessageRegistry.TypeOf(name)!;
            var sent = random.Create(type);
            string expected = JsonMessages.Describe(sent);
            // One buffer serves all messages, so ToArray copies the bytes before the next Write.
            // The comparison with ToBytes shows that nothing of an earlier message is left in
            // them.
            byte[] bytes = buffer.Write(sent).ToArray();
            Assert.Equal(bytes, sent.ToBytes());

            var received = MessageRegistry.Create(name)!;
            received.Read(bytes);
            Assert.Equal(expected, JsonMessages.Describe(received));
            received.Reset();
            Assert.Equal(JsonMessages.Describe(MessageRegistry.Create(name)), JsonMessages.Describe(received));
            Assert.Equal(name, sent.WireName);
            Assert.Equal(name, MessageRegistry.NameOf(type));
        }
    }

    /// <summary>
    /// In the row marked unsigned, 2D is field 5 with four fixed bytes, lowest first, so 00000080
    /// is 2147483648. It is written as key 28 and the five-byte varint 8080808008; as a signed
    /// number it would be negative and take ten bytes.
    /// </summary>
    [Theory]                                                     // decoded into a single message, and encoded again
    [InlineData("request.Parameter", "0A0161 0A0162", "0A0162")]                                        // the last value is used
    [InlineData("request.Parameter", "CA3E0178 0A0161 D03E07", "0A0161 CA3E0178 D03E07")]               // unknown fields are moved to the end
    [InlineData("request.Parameter", "CB3E 0801 CC3E 0A0161", "0A0161 CB3E 0801 CC3E")]                 // also for groups
    [InlineData("request.PlayerId", "0D05000000", "0805")]                                              // fixed-width numbers
    [InlineData("request.PlayerId", "09FFFFFFFFFFFFFFFF", "08FFFFFFFFFFFFFFFFFF01")]
    [InlineData("shared.MapData", "2D00000080", "080010001800 288080808008")]                           // unsigned
    [InlineData("shared.MapSectors", "2001 22020203 2004 2200", "080010001800 2001 2002 2003 2004")]    // separate and packed numbers
    [InlineData("response.MapCity", "0A020805 0A031A0161", "0A0508051A0161")]                           // a nested message that occurs twice is merged
    [InlineData("response.MapCity", "0B 0805 0C", "0A020805")]                                          // and can be encoded as a group
    [InlineData("response.Notification", "120161 120162", "12026162")]                                  // bytes are concatenated
    public void Unusual_forms_are_understood(string name, string bytes, string written)
    {
        var message = MessageRegistry.Create("com.quillmare.tarvenor.proto." + name)!;
        message.Read(Convert.FromHexString(bytes.Replace(" ", "")));
        Assert.Equal(written.Replace(" ", ""), Convert.ToHexString(message.ToBytes()));
    }

    [Fact]
    public void A_used_message_keeps_what_the_bytes_do_not_say()
    {
        var message = new Req.ReadyToPlay { brick = 7, gold = 1, @params = { new() { key = "old" } } };
        // The new bytes hold no brick, so 7 stays; gold goes from 1 to 2, and the repeated field
        // is appended to, not replaced.
        message.Read(new Req.ReadyToPlay { gold = 2, @params = { new() { key = "new" } } }.ToBytes());
        Assert.Equal((7, 2), (message.brick, message.gold));
        Assert.Equal(["old", "new"], message.@params.Select(parameter => parameter.key));
    }

    [Fact]
    public void What_must_not_travel_is_refused()
    {
        // The cast lets any number through, so ToBytes has to refuse the 9.
        Assert.Throws<WireException>(() => new Resp.TutorialBlock { tutorialType = (Resp.TutorialType)9 }.ToBytes());
        Assert.Throws<InvalidOperationException>(() => new GameDataFactory().Serialize(new Uri("http://a")));
    }

    [Fact]
    public void The_factory_knows_messages_by_their_exact_names_and_plain_values_without()
    {
        const string NAME = "com.quillmare.tarvenor.proto.request.Troop";
        var factory = new GameDataFactory();
        Assert.IsType<Req.Troop>(factory.Deserialize(NAME, []));
        Assert.Null(factory.Deserialize(NAME.ToUpperInvariant(), []));
        // The message passed in must be of the type that NAME stands for; Resp.Troop shares only
        // the short name.
        Assert.Throws<InvalidCastException>(() => factory.Deserialize(NAME, [], new Resp.Troop()));
        Assert.Equal(NAME, factory.GetMessageType(new Req.Troop()));
        Assert.Null(factory.GetMessageType("text"));
        // A plain value travels as field 1: 08 05 is the number 5, and 0A 01 61 is a text of
        // length 1.
        Assert.Equal("0805", Convert.ToHexString(factory.Serialize(5L)));
        Assert.Equal("0A0161", Convert.ToHexString(factory.Serialize("a")));
        Assert.Equal("0803", Convert.ToHexString(factory.Serialize(Shr.Tier.Tier_T3)));
    }
}
