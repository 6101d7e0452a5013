/*
 * Turns the text form of saved values into tokens for the parser in ZelkSerializer. GetToken skips
 * blanks and comments, then picks a reader by the first character, and each reader moves
 * CurrentIndex past what it consumed. At the end of the text it returns EOS, however often it is
 * called. The tokenizer is a mutable struct, so the parsing methods pass it by ref to share one
 * position, while a copy can look ahead without moving the original.
 */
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

/// <summary>Splits a text into identifiers, numbers, strings and punctuation marks.</summary>
public struct ZS_Tokenizer(string content)
{
    /// <summary>
    /// The order must match punctuationTypes, because GetToken uses the index found here to look up
    /// the type: '=' is at index 7, which gives Equals.
    /// </summary>
    const string punctuation = "[]{}<>,=.;+";

    /// <summary>The token type of each character in <see cref="punctuation"/>.</summary>
    static readonly ZS_TokenType[] punctuationTypes =
    [
        ZS_TokenType.LBracket, ZS_TokenType.RBracket, ZS_TokenType.LBrace, ZS_TokenType.RBrace,
        ZS_TokenType.LAngleBracket, ZS_TokenType.RAngleBracket,
        ZS_TokenType.Comma, ZS_TokenType.Equals, ZS_TokenType.Dot, ZS_TokenType.Semicolin, ZS_TokenType.Plus,
    ];

    public readonly string Content = content;
    public int CurrentIndex;

    public readonly bool Valid => CurrentIndex < Content.Length;
    public readonly char Current => this[0];

    /// <summary>
    /// The character at an offset from <see cref="CurrentIndex"/>, or '\0' after the end of the text.
    /// </summary>
    public readonly char this[int offset]
    {
        get
        {
            int index = CurrentIndex + offset;
            return index < Content.Length ? Content[index] : '\0';
        }
    }

    public static ZS_Tokenizer operator ++(ZS_Tokenizer tokenizer) => tokenizer + 1;

    public static ZS_Tokenizer operator +(ZS_Tokenizer tokenizer, int offset)
    {
        // The parameter is a copy, so the caller's tokenizer moves only if the result is assigned
        // back.
        tokenizer.CurrentIndex += offset;
        return tokenizer;
    }

    public override readonly string ToString() => Content[Math.Min(CurrentIndex, Content.Length)..];

    /// <summary>Returns the next token and moves behind it. Skips white space and comments.</summary>
    public ZS_Token GetToken()
    {
        SkipWhitespaceAndComments();
        if (!Valid) return new(ZS_TokenType.EOS, "");

        char first = Current;
        int punctuationIndex = punctuation.IndexOf(first);
        if (punctuationIndex >= 0) return ReadToken(punctuationTypes[punctuationIndex], 1);
        if (first == '"') return ReadString();
        if (char.IsAsciiLetter(first)) return ReadWord();
        if (char.IsAsciiDigit(first) || first == '-') return ReadNumber();

        // Consumes the character even though it is unknown. Otherwise, the parsing loops would get
        // the same token forever.
        return ReadToken(ZS_TokenType.Unknown, 1);
    }

    void SkipWhitespaceAndComments()
    {
        while (Valid)
        {
            if (Current is ' ' or '\t' or '\r' or '\n')
            {
                CurrentIndex++;
            }
            else if (Current == '/' && this[1] == '/')
            {
                // Stops before the line break, which the next pass of the loop skips as white
                // space.
                CurrentIndex += CountWhile(character => character is not ('\r' or '\n'));
            }
            else
            {
                return;
            }
        }
    }

    /// <summary>
    /// Returns the text between the quotes as it stands; a backslash has no special meaning.
    /// Without a closing quote, the string takes the rest of the text and CurrentIndex ends one
    /// past its length, which is why Valid compares with "&lt;" and ToString limits the index.
    /// </summary>
    ZS_Token ReadString()
    {
        CurrentIndex++;
        var text = ReadToken(ZS_TokenType.String, CountWhile(character => character != '"'));
        CurrentIndex++;
        return text;
    }

    ZS_Token ReadWord()
    {
        int length = CountWhile(character => char.IsAsciiLetterOrDigit(character) || character == '_');
        var word = ReadToken(ZS_TokenType.Identifier, length);
        // Case matters: "True" stays an identifier.
        return word.Content is "true" or "false" ? word with { Type = ZS_TokenType.Bool } : word;
    }

    /// <summary>
    /// Takes the whole run of digits, dots and minus signs, so "1-2" is one token, not two.
    /// Malformed numbers are logged but still returned. "-3.5" becomes a Float, "-3" an Int.
    /// </summary>
    ZS_Token ReadNumber()
    {
        int length = CountWhile(character => char.IsAsciiDigit(character) || character is '.' or '-');
        var number = ReadToken(ZS_TokenType.Int, length);
        if (number.Content.LastIndexOf('-') > 0) ZelkSerializer.Error("Misplaced minus sign");

        int decimalPoint = number.Content.IndexOf('.');
        if (decimalPoint != number.Content.LastIndexOf('.')) ZelkSerializer.Error("Invalid numeric value");

        return decimalPoint < 0 ? number : number with { Type = ZS_TokenType.Float };
    }

    /// <summary>Counts the characters from the current one on until one doesn't match.</summary>
    readonly int CountWhile(Func<char, bool> matches)
    {
        int count = 0;
        while (CurrentIndex + count < Content.Length && matches(Content[CurrentIndex + count])) count++;
        return count;
    }

    ZS_Token ReadToken(ZS_TokenType type, int length)
    {
        string content = Content.Substring(CurrentIndex, length);
        CurrentIndex += length;
        return new(type, content);
    }
}
