namespace Tormalyn;

public enum ZS_TokenType
{
    Unknown, LBracket, RBracket, LBrace, RBrace, LAngleBracket, RAngleBracket, Comma, Equals, Float, Int,
    Bool, String, Identifier, Dot, Semicolin, Plus, EOS,
}

public readonly record struct ZS_Token(ZS_TokenType Type, string Content)
{
    public override string ToString() => $"{Content} ({Type})";
}

/// <summary>Goes through a text sign by sign.</summary>
public struct ZS_Tokenizer(string content)
{
    const string Signs = "[]{}<>,=.;+";

    static readonly ZS_TokenType[] kinds =
    [
        ZS_TokenType.LBracket, ZS_TokenType.RBracket, ZS_TokenType.LBrace, ZS_TokenType.RBrace,
        ZS_TokenType.LAngleBracket, ZS_TokenType.RAngleBracket,
        ZS_TokenType.Comma, ZS_TokenType.Equals, ZS_TokenType.Dot, ZS_TokenType.Semicolin, ZS_TokenType.Plus,
    ];

    public readonly string Content = content;
    public int CurrentIndex;

    public readonly bool Valid => CurrentIndex < Content.Length;
    public readonly char Current => this[0];

    /// <summary>Counted from where it stands; nothing beyond the end.</summary>
    public readonly char this[int offset] => CurrentIndex + offset < Content.Length ? Content[CurrentIndex + offset] : '\0';

    public static ZS_Tokenizer operator ++(ZS_Tokenizer tokenizer) => tokenizer + 1;

    public static ZS_Tokenizer operator +(ZS_Tokenizer tokenizer, int offset)
    {
        tokenizer.CurrentIndex += offset;
        return tokenizer;
    }

    public override readonly string ToString() => Content[Math.Min(CurrentIndex, Content.Length)..];

    /// <summary>The next word, number, text or sign. Blanks and comments are passed over.</summary>
    public ZS_Token GetToken()
    {
        SkipBlanks();
        if (!Valid) return new(ZS_TokenType.EOS, "");
        char first = Current;
        if (Signs.IndexOf(first) is var sign and >= 0) return Take(kinds[sign], 1);
        if (first == '"') return TakeText();
        if (char.IsAsciiLetter(first))
        {
            var word = Take(ZS_TokenType.Identifier, LengthOf(letter => char.IsAsciiLetterOrDigit(letter) || letter == '_'));
            return word.Content is "true" or "false" ? word with { Type = ZS_TokenType.Bool } : word;
        }
        return char.IsAsciiDigit(first) || first == '-' ? TakeNumber() : Take(ZS_TokenType.Unknown, 1);
    }

    void SkipBlanks()
    {
        while (Valid)
            if (Current is ' ' or '\t' or '\r' or '\n') CurrentIndex++;
            else if (Current == '/' && this[1] == '/') CurrentIndex += LengthOf(letter => letter is not ('\r' or '\n'));
            else return;
    }

    ZS_Token TakeText()
    {
        CurrentIndex++;
        var text = Take(ZS_TokenType.String, LengthOf(letter => letter != '"'));
        CurrentIndex++;
        return text;
    }

    ZS_Token TakeNumber()
    {
        var number = Take(ZS_TokenType.Int, LengthOf(letter => char.IsAsciiDigit(letter) || letter is '.' or '-'));
        if (number.Content.LastIndexOf('-') > 0) ZelkSerializer.Error("Misplaced minus sign");
        int point = number.Content.IndexOf('.');
        if (point != number.Content.LastIndexOf('.')) ZelkSerializer.Error("Invalid numeric value");
        return point < 0 ? number : number with { Type = ZS_TokenType.Float };
    }

    readonly int LengthOf(Func<char, bool> belongs)
    {
        int length = 0;
        while (CurrentIndex + length < Content.Length && belongs(Content[CurrentIndex + length])) length++;
        return length;
    }

    ZS_Token Take(ZS_TokenType type, int length)
    {
        CurrentIndex += length;
        return new(type, Content.Substring(CurrentIndex - length, length));
    }
}
