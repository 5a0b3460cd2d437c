namespace Activities;

/// <summary>One word for each letter, in the order of the alphabet.</summary>
public enum AlphabetWordName
{
    Alien = 0,
    Bee = 1,
    Cereal = 2,
    Donut = 3,
    Earth = 4,
    Fish = 5,
    Giraffe = 6,
    Honey = 7,
    IceCream = 8,
    Jellyfish = 9,
    Kiwi = 10,
    Llama = 11,
    Moon = 12,
    Noodle = 13,
    Orange = 14,
    Pizza = 15,
    Queen = 16,
    Robot = 17,
    Strawberry = 18,
    Tiger = 19,
    Unicorn = 20,
    Vacation = 21,
    Watermelon = 22,
    Xray = 23,
    Yogurt = 24,
    Zebra = 25,
}
